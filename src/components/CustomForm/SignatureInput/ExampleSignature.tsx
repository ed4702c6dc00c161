import Svg, { Path } from "react-native-svg";
import { useTessalineTheme } from "@/tessaline";

const LINES =
	"M6 14c4 12 10 14 18-2M25 8c-2 16-8 34-16 36-6 1-3-8 12-16M31 24c-3 2-3 8 0 8s5-4 5-8c0 5 1 8 4 6l4-6c-2 5 0 8 3 7l8-19M49 26l8-3M52 27l6 5M63 23l-4 10M86 14c12-6 24-7 36-6M105 11c-4 8-7 16-8 22M108 25c-4 0-6 7-2 7s5-6 6-8c-1 5-1 9 3 7l5-8-3 9c3-6 6-9 7-8s-2 7 1 7c4-1 6-6 5-8-4 2-5 8-1 8 4 1 10-22 9-24-3 3-7 22-4 24 4 0 7-6 5-8-2 0 2 3 6 3s5-4 3-5c-4 1-4 7 1 7 8 0 14-6 26-9";

/** Shows in an empty field what is expected. */
export function ExampleSignature() {
	const { tokens } = useTessalineTheme();
	return (
		<Svg width={156} height={46} viewBox="0 0 176 50">
			<Path
				d={LINES}
				fill="none"
				stroke={tokens["color-border"]}
				strokeWidth={2.5}
				strokeLinecap="round"
				strokeLinejoin="round"
			/>
		</Svg>
	);
}
