import { createFlowNavigator } from '@/app/frame/flows/createFlowNavigator';
import { Navigation } from '@/app/vocabulary';
import { AdditionalInfo } from './AdditionalInfo';
import { UploadImage } from './UploadImage';

const Flow = createFlowNavigator();

export function KycDocumentationRequiredFlow() {
  return (
    <Flow.Navigator>
      <Flow.Screen name={Navigation.AdditionalInfo} component={AdditionalInfo} />
      <Flow.Screen name={Navigation.UploadImage} component={UploadImage} />
    </Flow.Navigator>
  );
}
