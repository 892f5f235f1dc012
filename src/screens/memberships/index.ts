export { PlenivoProDetailsView } from './details/PlenivoProDetailsView';
export { PlenivoProPlusDetailsView } from './details/PlenivoProPlusDetailsView';
export { TressarySubscriptionView } from './TressarySubscriptionView/TressarySubscriptionView';
