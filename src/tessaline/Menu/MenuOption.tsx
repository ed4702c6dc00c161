import { View } from "react-native";
import { capitalize } from "../capitalize";
import { Flex } from "../Flex";
import { Icon } from "../Icon";
import { PressableRow } from "../PressableRow";
import { Typography } from "../Typography";
import { useStyles } from "./styles";
import type { MenuOptionProps } from "./types";

interface MenuOptionWithCloseProps extends MenuOptionProps {
	setOpen: (isOpen: boolean) => void;
}

export function MenuOption({
	label,
	icon,
	iconColor = "heading",
	textAlign,
	destructive = false,
	textTransform = "capitalize",
	onPress,
	setOpen,
}: MenuOptionWithCloseProps) {
	const styles = useStyles();
	const handlePress = () => {
		onPress();
		setOpen(false);
	};
	return (
		<View testID="TSL-MENU-OPTIONS">
			<PressableRow
				accessibilityRole="menuitem"
				accessibilityLabel={label}
				onPress={handlePress}
				style={styles.option}
			>
				<Flex template={["grow", "shrink"]} align="flex-start" gap="smaller">
					<Typography
						selectable={false}
						color={destructive ? "destructive" : "heading"}
						fontWeight="semiBold"
						lineHeight="large"
						align={textAlign}
					>
						{textTransform === "capitalize" ? capitalize(label.toLowerCase()) : label}
					</Typography>
					{icon ? <Icon name={icon} color={destructive ? "destructive" : iconColor} /> : null}
				</Flex>
			</PressableRow>
		</View>
	);
}
