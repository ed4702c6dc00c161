export interface PressHandlers {
	onPress?: () => void;
	onLongPress?: () => void;
}
