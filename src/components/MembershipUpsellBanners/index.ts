export * from './MembershipUpsellBanners';
