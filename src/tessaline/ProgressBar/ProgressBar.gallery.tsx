import { View } from "react-native";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { buildThemedStyles } from "../theme";
import { ProgressBar } from "./ProgressBar";

const useStyles = buildThemedStyles((tokens) => ({
	reverse: { backgroundColor: tokens["color-blue--dark"], padding: tokens["space-base"] },
}));

function ProgressBars() {
	const styles = useStyles();
	return (
		<GalleryPage>
			<Sample title="2 of 5 done, 1 under way">
				<ProgressBar total={5} current={2} inProgress={1} />
				<ProgressBar total={5} current={2} inProgress={1} size="small" />
				<ProgressBar total={5} current={2} inProgress={1} size="smaller" />
			</Sample>
			<Sample title="Stepped">
				<ProgressBar total={4} current={1} inProgress={2} variation="stepped" />
			</Sample>
			<Sample title="Loading, with a header">
				<ProgressBar total={4} current={1} loading header={<Text>Getting started</Text>} />
			</Sample>
			<Sample title="Reverse theme" flush>
				<View style={styles.reverse}>
					<ProgressBar total={5} current={2} reverseTheme />
				</View>
			</Sample>
		</GalleryPage>
	);
}

export default { title: "ProgressBar", Page: ProgressBars };
