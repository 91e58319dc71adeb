export { AppBar, appBarStyle } from './AppBar';
export { BarMetrics } from './BarMetrics';
export { DropDownTitle } from './DropDownTitle';
export { NavigationBar } from './NavigationBar';
export { TabTitle } from './TabTitle';
export { Title, type TitleProps } from './Title';
export { TwoLineRightTitle, TwoLineTitle } from './TwoLineTitle';
