import { plain } from "../plain";
import type { ButtonGroupAction, ButtonGroupProps } from "./types";

const PrimaryAction = (_action: ButtonGroupAction) => null;
const SecondaryAction = (_action: ButtonGroupAction) => null;

export const ButtonGroup = ({ children }: ButtonGroupProps) => plain("ButtonGroup", children);
ButtonGroup.PrimaryAction = PrimaryAction;
ButtonGroup.SecondaryAction = SecondaryAction;

export const usePreventTapWhenOffline = () => ({
	handlePress: (onPress?: () => void): (() => void) | undefined => onPress,
});
