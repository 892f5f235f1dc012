import { ErrorScreen } from '@/components/ErrorScreen';
import { Scaffold } from '@/components/Screen';
import { useShowToast } from '@/components/Toast';
import { VqWebView } from '@/components/VqWebView';
import { Colors } from '@/components/tokens';
import { go } from '@/navigation/go';
import type { ParametersOf } from '@/navigation/parameters';
import type { SURVEY_SCREEN } from '@/navigation/routes';
import { DASHBOARD_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { hasLeftSurvey, pageOf } from './survey';

export function SurveyWebviewScreen({ route }: { route: { params: ParametersOf<typeof SURVEY_SCREEN> } }) {
  const { surveyURL } = route.params;
  const { showToast } = useShowToast();
  if (!pageOf(surveyURL)) return <ErrorScreen />;

  return (
    <Scaffold backgroundColor={Colors.uiColor11}>
      <VqWebView
        url={surveyURL}
        onNavigationStateChange={({ url }) => {
          if (!hasLeftSurvey(surveyURL, url)) return;
          go(DASHBOARD_SCREEN);
          showToast({ message: strings.DASHBOARD_SURVEY_REQUEST.thankYou, type: 'SUCCESS' });
        }}
      />
    </Scaffold>
  );
}
