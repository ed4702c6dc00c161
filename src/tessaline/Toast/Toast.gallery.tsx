import { useState } from "react";
import { ScrollView, View } from "react-native";
import { Button } from "../Button";
import { Content } from "../Content";
import { Text } from "../Text";
import { copyTextToClipboard } from "./copyTextToClipboard";
import { showToast } from "./showToast";
import { Toast } from "./Toast";

const longMessage =
	"We sent the invoice to Dana Whitlock and to the accountant of Mantenimiento de jardines Villanueva e Hijos.";

function Page() {
	const [hasTabs, setHasTabs] = useState(false);
	const show = (message: string, position?: "top") =>
		showToast({ message, position, bottomTabsVisible: hasTabs });
	return (
		<View style={{ flex: 1 }}>
			<ScrollView>
				<Content>
					<Text>A short one stays for 5 seconds, a long one for up to 10.</Text>
					<Button label="Short" onPress={() => show("Job deleted")} />
					<Button label="Long" type="secondary" onPress={() => show(longMessage)} />
					<Button
						label="With a button"
						type="secondary"
						onPress={() =>
							showToast({
								message: "Invoice created",
								action: { label: "View", onPress: () => show("Opened") },
								bottomTabsVisible: hasTabs,
							})
						}
					/>
					<Button label="At the top" type="secondary" onPress={() => show("Signed", "top")} />
					<Button
						label="Copy an address"
						type="secondary"
						onPress={() =>
							copyTextToClipboard("1804 Alder St", {
								message: "Address copied",
								bottomTabsVisible: hasTabs,
							})
						}
					/>
					<Button
						label={hasTabs ? "Above the tab bar" : "Without a tab bar"}
						type="tertiary"
						onPress={() => setHasTabs(!hasTabs)}
					/>
				</Content>
			</ScrollView>
			<Toast />
		</View>
	);
}

export default { title: "Toast", Page };
