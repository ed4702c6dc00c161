import { View } from "react-native";
import { capitalize } from "../capitalize";
import { Flex } from "../Flex";
import { Icon } from "../Icon";
import { PressableRow } from "../PressableRow";
import { Typography } from "../Typography";
import { useStyles } from "./styles";
import type { MenuOptionProps } from "./types";

interface Props extends MenuOptionProps {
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
}: Props) {
	const styles = useStyles();
	const press = () => {
		onPress();
		setOpen(false);
	};
	return (
		<View testID="TSL-MENU-OPTIONS">
			<PressableRow
				accessibilityRole="menuitem"
				accessibilityLabel={label}
				onPress={press}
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
