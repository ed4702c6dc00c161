import { memo } from "react";
import { View } from "react-native";
import { AdditionalContacts } from "@/components/AdditionalContacts";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { buildThemedStyles } from "@/tessaline";
import type { Visit } from "../../../../hooks";
import { OverviewSection } from "./OverviewSection";

/** The client and the job of the visit. */
export const DetailsTab = memo(function DetailsTab({ visit }: { visit: Visit }) {
	const styles = useStyles();
	const contacts = [
		...(visit.visitProperty?.contacts?.nodes ?? []),
		...(visit.visitClient.contacts?.nodes ?? []),
	];
	return (
		<View style={styles.sections}>
			<OverviewSection visit={visit} />
			<AdditionalContacts contacts={contacts} />
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	sections: {
		gap: tokens["space-small"],
		paddingTop: tokens["space-small"],
		paddingBottom: QUICK_CREATE_SAFE_AREA,
	},
}));
