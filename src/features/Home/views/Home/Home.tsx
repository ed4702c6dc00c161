import { BackHandler, View } from "react-native";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { buildThemedStyles } from "@/tessaline";
import { HomeList } from "./HomeList";
import { HomeRefreshCoordinator } from "./HomeRefreshCoordinator";
import type { HomeComponent } from "./homeComponents";

/** The cards of the day, and what stands around them. */
export function Home({ homeComponents }: { homeComponents: HomeComponent[] }) {
	const styles = useStyles();
	useHardwareBackButton(BackHandler.exitApp);
	return (
		<>
			<HomeRefreshCoordinator />
			<View style={styles.home} testID="HomeView">
				<HomeList homeComponents={homeComponents} />
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	home: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
