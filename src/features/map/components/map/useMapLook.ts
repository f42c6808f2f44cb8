import { buildConfiguration } from '@brand/buildConfiguration';
import { useMemo } from 'react';

import { themeConfigurationSettings } from '@/app/brand/brandConfiguration';
import { useAppSelector } from '@/app/state/hooks';
import { ThemeEnum } from '@/backend_client';
import { selectUserTheme } from '@/features/app_settings/data/settingsSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import type { MapLook } from '@/platform/map/types';

import { MoroccoCoordinates } from './MoroccoCoordinates';

const { browserMap } = buildConfiguration.integrationConfiguration;

/** How every map of the app looks, by theme, operator and brand. */
export const useMapLook = (): MapLook => {
  const isDark = useAppSelector(selectUserTheme) === ThemeEnum.DARK;
  const showsBusinesses = Boolean(useSettings().features?.pins?.isPoiEnabled);
  return useMemo(
    () => ({
      isDark,
      showsBusinesses,
      outline: themeConfigurationSettings.showMoroccoMap ? MoroccoCoordinates : undefined,
      styleUrl: isDark ? browserMap?.darkStyle : browserMap?.lightStyle,
    }),
    [isDark, showsBusinesses],
  );
};
