/*
 * Sets off permission requests through the modal and lists the answers in the sample's title, in
 * the order in which they arrive. Each press hands requestPermission a type and a callback, and
 * the callback adds the type with "granted" or "refused" to the one list of answers.
 */
import { useState } from 'react';

import { Button } from '@/components/Button';
import { GEOLOCATION_INTENTS, usePermissionModal } from '@/components/PermissionModal';
import type { PermissionType } from '@/platform/permissions';
import { PERMISSION_TYPES } from '@/platform/permissions';

import { Sample } from '../Sample';

const { GEOLOCATION, PUSH_NOTIFICATIONS } = PERMISSION_TYPES;

export function Permissions() {
  const { requestPermission } = usePermissionModal();
  const [answers, setAnswers] = useState<string[]>([]);
  // Builds on the earlier state because two requests can be open together: a list captured at
  // render time would drop the first answer when the second comes.
  const answerTo = (type: PermissionType) => (isGranted: boolean) =>
    setAnswers((earlier) => [...earlier, `${type} ${isGranted ? 'granted' : 'refused'}`]);
  const ask = (type: PermissionType) => requestPermission(type, answerTo(type));

  return (
    <Sample title={answers.join(', ') || 'Nothing asked yet'}>
      {Object.values(PERMISSION_TYPES).map((type) => (
        <Button key={type} secondary large title={type} onPress={() => ask(type)} />
      ))}
      <Button
        secondary
        large
        title="Location for a delivery"
        onPress={() => requestPermission(GEOLOCATION, GEOLOCATION_INTENTS.DELIVERY, answerTo(GEOLOCATION))}
      />
      <Button
        secondary
        large
        title="Notifications and location"
        onPress={() => {
          // The second request goes out without waiting for the first one's answer.
          ask(PUSH_NOTIFICATIONS);
          ask(GEOLOCATION);
        }}
      />
    </Sample>
  );
}
