export { Button, type ButtonProps } from './Button';
export { View, type ViewProps } from './View';
