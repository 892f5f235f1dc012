export * from './BackButton';
export * from './HeaderBackButton';
export * from './HeaderBar';
export * from './HeaderButton';
export * from './HeaderLogoTitle';
export * from './HeaderNotifications';
export * from './HeaderShopBag';
export * from './HeaderTitle';
