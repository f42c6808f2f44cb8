import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';
import { MapDrawerHeaderTestIds } from '@/shared/screen_container/testIds';
import { useLeftDrawer } from '@/app/routes/LeftDrawerContext';

import type { StackHeaderProps } from '../stack_builder/StackRoutes';

/** Back leads from a section to the menu, wherever the section was opened from. */
export const DrawerStackHeader = ({ navigation, options, route }: StackHeaderProps) => {
  const drawer = useLeftDrawer();
  const testId = (member: keyof typeof MapDrawerHeaderTestIds) =>
    `${route.name.toLowerCase()}-${MapDrawerHeaderTestIds[member]}`;
  const back = () => {
    navigation.goBack();
    drawer?.current?.openDrawer();
  };
  return (
    <HeaderTitleBack
      options={options}
      route={route}
      onBackPress={back}
      headerTestId={testId('Header')}
      titleTestId={testId('Title')}
      buttonTestId={testId('BackButton')}
    />
  );
};
