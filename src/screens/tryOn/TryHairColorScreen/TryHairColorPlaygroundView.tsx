import { useEffect, useState } from 'react';

import { usePermissionModal } from '@/components/PermissionModal';
import { usePerfectcorpProductMap } from '@/data/queries/tryOn';
import type { TryHairColorProduct } from '@/data/records/tryOn';
import { PerfectcorpManager } from '@/platform/tryOn/manager';

import { HairColorComparisonView } from './HairColorComparisonView';
import { TryHairColorCameraView } from './TryHairColorCameraView';

interface TryHairColorPlaygroundViewProps {
  original: TryHairColorProduct;
  selected: TryHairColorProduct | undefined;
}

/** The live camera where it is allowed and works, and two photos side by side otherwise. */
export function TryHairColorPlaygroundView({ original, selected }: TryHairColorPlaygroundViewProps) {
  const { requestPermission } = usePermissionModal();
  const [hasCamera, setHasCamera] = useState(false);
  const { perfectcorpProductMap } = usePerfectcorpProductMap({ disabled: !hasCamera });

  useEffect(() => {
    if (PerfectcorpManager.isAvailable()) requestPermission('CAMERA', setHasCamera);
  }, [requestPermission]);

  return hasCamera ? (
    <TryHairColorCameraView
      selectedColorCode={selected?.code ?? ''}
      perfectcorpProductMap={perfectcorpProductMap}
      onFailure={() => setHasCamera(false)}
    />
  ) : (
    <HairColorComparisonView original={original} selected={selected} />
  );
}
