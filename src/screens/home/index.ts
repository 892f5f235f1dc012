export { AnnouncementDetailsScreen } from './AnnouncementDetailsScreen/AnnouncementDetailsScreen';
export { RewardsBalanceModal } from './RewardsBalanceModal/RewardsBalanceModal';
export { SurveyWebviewScreen } from './SurveyWebviewScreen/SurveyWebviewScreen';
