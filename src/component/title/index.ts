export { AppBar, type AppBarProps, appBarStyle } from './AppBar';
export { BarMetrics } from './BarMetrics';
export { DropDownTitle, type DropDownTitleProps } from './DropDownTitle';
export { NavigationBar, type NavigationBarProps } from './NavigationBar';
export { TabTitle, type TabTitleProps } from './TabTitle';
export { Title, type TitleProps } from './Title';
export {
  TwoLineRightTitle,
  type TwoLineRightTitleProps,
  TwoLineTitle,
  type TwoLineTitleProps,
} from './TwoLineTitle';
