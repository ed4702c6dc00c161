import { Content } from "../Content";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { Card } from "./Card";

const press = () => undefined;
const content = (
	<Content>
		<Text>Spring cleanup</Text>
		<Text variation="subdued">1 × $180.00</Text>
	</Content>
);

const Cards = () => (
	<GalleryPage>
		<Sample title="Header with an icon, footer" flush>
			<Card
				header={{ title: "Line items", onPress: press, actionItem: { iconName: "add" } }}
				footer={{ title: "View All", onPress: press }}
			>
				{content}
			</Card>
		</Sample>
		<Sample title="Header with a label" flush>
			<Card header={{ title: "Instructions", onPress: press, actionItem: { label: "Edit" } }}>
				{content}
			</Card>
		</Sample>
		<Sample title="Header alone" flush>
			<Card header={{ title: "Notes", onPress: press, actionItem: { iconName: "arrowRight" } }} />
		</Sample>
		<Sample title="With an error" flush>
			<Card header={{ title: "Line items" }} error="Add at least one line item">
				{content}
			</Card>
		</Sample>
		<Sample title="Lifted">
			<Card elevation="low">{content}</Card>
			<Card elevation="base">{content}</Card>
			<Card elevation="high">{content}</Card>
		</Sample>
	</GalleryPage>
);

export default { title: "Card", Page: Cards };
