import { View } from "react-native";
import { buildThemedStyles, type ColorName, Icon, type IconName } from "@/tessaline";

interface Props {
	iconName: IconName;
	iconColor: ColorName;
}

export function IconWrapper({ iconName, iconColor }: Props) {
	const styles = useStyles();
	return (
		<View style={styles.circle} testID="icon-wrapper">
			<Icon name={iconName} color={iconColor} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => {
	const diameter = tokens["space-largest"];
	return {
		circle: {
			alignItems: "center",
			justifyContent: "center",
			width: diameter,
			height: diameter,
			borderRadius: diameter / 2,
			backgroundColor: tokens["color-grey--lightest"],
		},
	};
});
