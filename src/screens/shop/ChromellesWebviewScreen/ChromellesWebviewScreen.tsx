/*
 * Shows the site's /chromelles page inside the app. When it gets to /color-advisor, the app's own
 * quiz screen takes over.
 */
import { SitePage } from '@/components/SitePage';
import { testIds } from '@/components/testIds';
import { goInstead } from '@/navigation/go';
import { QUIZ_SCREEN } from '@/navigation/routes';

export const ChromellesWebviewScreen = () => (
  <SitePage
    path="/chromelles"
    testID={testIds.SUBSCRIPTION.checkoutScreen}
    handOver={{ atPath: '/color-advisor', to: () => goInstead(QUIZ_SCREEN, { quizKey: 'advisor_v2' }) }}
  />
);
