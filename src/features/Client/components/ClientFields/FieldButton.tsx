import { View } from "react-native";
import { Button, type ButtonProps, buildThemedStyles } from "@/tessaline";

/** Adds a field to the form. Aligned with the icon beside it, as a field is. */
export const FieldButton = (
	props: Pick<ButtonProps, "label" | "accessibilityLabel" | "testID" | "onPress">,
) => (
	<View style={useStyles().line}>
		<Button {...props} type="tertiary" size="small" fullWidth={false} />
	</View>
);

const useStyles = buildThemedStyles((tokens) => ({ line: { paddingTop: tokens["space-small"] } }));
