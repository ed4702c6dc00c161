import { useRoute } from "@react-navigation/native";
import { Content, Text } from "@/tessaline";

/** Stands where a screen is still to come, and says which one. */
export function NotBuiltYet() {
	const { name } = useRoute();
	return (
		<Content>
			<Text level="text" align="center">
				{name}
			</Text>
		</Content>
	);
}
