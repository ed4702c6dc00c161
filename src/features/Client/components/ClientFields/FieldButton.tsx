import { View } from "react-native";
import { Button, type ButtonProps, buildThemedStyles } from "@/tessaline";

type FieldButtonProps = Pick<ButtonProps, "label" | "accessibilityLabel" | "testID" | "onPress">;

/** Adds a field to the form. Aligned with the icon beside it, as a field is. */
export function FieldButton(props: FieldButtonProps) {
	const styles = useStyles();
	return (
		<View style={styles.line}>
			<Button {...props} type="tertiary" size="small" fullWidth={false} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ line: { paddingTop: tokens["space-small"] } }));
