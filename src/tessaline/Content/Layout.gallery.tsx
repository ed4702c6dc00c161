import { View } from "react-native";
import { Divider } from "../Divider";
import { Flex } from "../Flex";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { TextList } from "../TextList";
import { buildThemedStyles } from "../theme";
import { Content } from "./Content";

const useStyles = buildThemedStyles((tokens) => ({
	cell: { backgroundColor: tokens["color-surface--active"], padding: tokens["space-smaller"] },
	tall: { height: tokens["space-largest"], flexDirection: "row", gap: tokens["space-base"] },
}));

function Layout() {
	const styles = useStyles();
	const cell = (text: string) => (
		<View style={styles.cell}>
			<Text>{text}</Text>
		</View>
	);
	return (
		<GalleryPage>
			<Sample title="Content: two children, one, none" flush>
				<Content childSpacing="small">
					{cell("one")}
					{cell("two")}
				</Content>
				<Content>{cell("alone")}</Content>
				<Content>{false}</Content>
			</Sample>
			<Sample title="Content, horizontal: equal widths" flush>
				<Content direction="horizontal" childSpacing="small">
					{cell("short")}
					{cell("much longer than that")}
				</Content>
			</Sample>
			<Sample title="Flex: grow, shrink; a short last row">
				<Flex template={["grow", "shrink"]} gap="small">
					{cell("Subtotal")}
					{cell("$293.25")}
					{cell("Tax (6%)")}
				</Flex>
			</Sample>
			<Sample title="Flex without a template">
				<Flex gap="smaller">
					{cell("1")}
					{cell("2")}
					{cell("3")}
				</Flex>
			</Sample>
			<Sample title="Divider">
				<Divider />
				<Divider size="large" />
				<Divider size="larger" />
				<Divider size="largest" />
				<View style={styles.tall}>
					<Divider direction="vertical" />
					<Divider direction="vertical" size="largest" />
				</View>
			</Sample>
			<Sample title="TextList">
				<TextList
					items={[
						"Phone number is missing",
						"The address needs a postal code before the visit can be put on the map",
					]}
				/>
				<TextList items={["strong", "and supporting"]} emphasis="strong" level="textSupporting" />
			</Sample>
		</GalleryPage>
	);
}

export default { title: "Layout", order: 4, Page: Layout };
