import { View } from "react-native";
import { Icon } from "../Icon";
import { useStyles } from "./styles";

export function ErrorIcon() {
	const styles = useStyles();
	return (
		<View testID="format-file-error-icon" style={styles.errorIcon}>
			<Icon name="alert" size="small" color="critical" />
		</View>
	);
}
