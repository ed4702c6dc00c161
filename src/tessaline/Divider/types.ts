export interface DividerProps {
	size?: "base" | "large" | "larger" | "largest";
	direction?: "horizontal" | "vertical";
	testID?: string;
}
