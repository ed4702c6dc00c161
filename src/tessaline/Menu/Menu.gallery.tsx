import { useState } from "react";
import { View } from "react-native";
import { Button } from "../Button";
import { Text } from "../Text";
import { buildThemedStyles } from "../theme";
import { Menu } from "./Menu";

const useStyles = buildThemedStyles((tokens) => ({
	page: { flex: 1, justifyContent: "space-between", padding: tokens["space-small"] },
	row: { flexDirection: "row", justifyContent: "space-between" },
	middle: { alignItems: "center" },
}));

function Page() {
	const styles = useStyles();
	const [lastPressed, setLastPressed] = useState("nothing");
	const createOption = (label: string) => ({ label, onPress: () => setLastPressed(label) });
	const options = [
		{ ...createOption("EDIT job"), icon: "edit" as const },
		createOption("Mantenimiento de jardines"),
		{ ...createOption("Delete"), icon: "trash" as const, destructive: true },
	];
	return (
		<View style={styles.page}>
			<View style={styles.row}>
				<Menu menuOptions={options} />
				<Menu menuOptions={options} />
			</View>
			<View style={styles.middle}>
				<Text>Pressed: {lastPressed}</Text>
				<Menu
					menuOptions={options}
					customActivator={<Button label="Own activator" size="small" fullWidth={false} />}
				/>
			</View>
			<View style={styles.row}>
				<Menu menuOptions={options} />
				<Menu menuOptions={options} />
			</View>
		</View>
	);
}

export default { title: "Menu", Page };
