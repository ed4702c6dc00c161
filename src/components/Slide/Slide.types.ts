import type { ViewProps } from "react-native";

export interface SlideProps extends ViewProps {
	x?: number;
	y?: number;
	duration: number;
}
