import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { buildThemedStyles } from "@/tessaline";

/** The cards and sections of a record, or of one of its tabs, one below the other. */
export function RecordBands({ children }: PropsWithChildren) {
	const styles = useStyles();
	return <View style={styles.bands}>{children}</View>;
}

const useStyles = buildThemedStyles((tokens) => ({
	bands: { gap: tokens["space-small"], paddingBottom: QUICK_CREATE_SAFE_AREA },
}));
