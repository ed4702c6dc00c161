export interface PressAndHold {
	onPress?: () => void;
	onLongPress?: () => void;
}
