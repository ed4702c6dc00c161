import { View } from "react-native";
import type { FilePageProps } from "./types";

export const FilePage = ({ uri, type, style }: FilePageProps) => (
	<View style={style}>
		<iframe
			title="File"
			src={uri}
			// Browsers don't show a PDF in a sandboxed frame.
			sandbox={type?.includes("pdf") ? undefined : ""}
			style={{ flex: 1, border: 0 }}
		/>
	</View>
);
