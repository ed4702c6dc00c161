import { View } from "react-native";
import { GalleryPage, Sample } from "../galleryParts";
import { Typography } from "../Typography";
import { buildThemedStyles } from "../theme";
import { Icon } from "./Icon";
import { iconPaths } from "./iconPaths";
import type { IconName, IconSize } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	cell: { width: "22%", alignItems: "center", paddingVertical: tokens["space-small"] },
}));

function Icons() {
	const styles = useStyles();
	return (
		<GalleryPage>
			<Sample title="Sizes" row>
				{(["small", "base", "large"] satisfies IconSize[]).map((size) => (
					<Icon key={size} name="visit" size={size} color="heading" />
				))}
			</Sample>
			<Sample title="An unknown name" row>
				<Icon name={"newerThanThisApp" as IconName} color="critical" />
			</Sample>
			<Sample title="Names" row>
				{(Object.keys(iconPaths) as IconName[]).map((name) => (
					<View key={name} style={styles.cell}>
						<Icon name={name} color="heading" />
						<Typography size="smallest" align="center" maxLines="small">
							{name}
						</Typography>
					</View>
				))}
			</Sample>
		</GalleryPage>
	);
}

export default { title: "Icon", order: 1, Page: Icons };
