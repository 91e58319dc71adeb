export { DropDown, type DropDownEntry, type DropDownProps } from './DropDown';
export { Selector, type SelectorProps } from './Selector';
