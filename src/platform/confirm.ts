import { showAlert } from './alert';

interface Question {
  title: string;
  message?: string;
  no: string;
  yes: string;
  isDestructive?: boolean;
}

let isAsking = false;

/** Whether the customer agrees. The second press of a double tap asks nothing, and counts as a no. */
export async function confirm({ no, yes, isDestructive, ...content }: Question) {
  if (isAsking) return false;
  isAsking = true;
  const answer = await new Promise<boolean>((resolve) =>
    showAlert({
      ...content,
      isDismissible: false,
      buttons: [
        { text: no, style: 'cancel', onPress: () => resolve(false) },
        { text: yes, style: isDestructive ? 'destructive' : 'default', onPress: () => resolve(true) },
      ],
    }),
  );
  isAsking = false;
  return answer;
}
