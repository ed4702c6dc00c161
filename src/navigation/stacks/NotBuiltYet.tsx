import { useRoute } from "@react-navigation/native";
import { Content, Text } from "@/tessaline";
import { recordId } from "../routes";

/** Stands where a screen is still to come, and says which one. */
export function NotBuiltYet() {
	const { name, params } = useRoute();
	return (
		<Content>
			<Text level="text" align="center">
				{[name, recordId(name, params)].filter(Boolean).join(" ")}
			</Text>
		</Content>
	);
}
