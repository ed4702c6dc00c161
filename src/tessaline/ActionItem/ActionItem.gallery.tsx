import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { ActionItem } from "./ActionItem";
import { ActionItemGroup } from "./ActionItemGroup";

const press = () => undefined;

const ActionItems = () => (
	<GalleryPage>
		<Sample title="With a title and text" flush>
			<ActionItem title="Job forms" onPress={press}>
				<Text>Spring cleanup checklist</Text>
			</ActionItem>
		</Sample>
		<Sample title="A group" flush>
			<ActionItemGroup>
				<ActionItem icon="directions" actionIcon="link" actionIconColour="subtle" onPress={press}>
					<Text>1804 Alder St</Text>
					<Text>Boise, ID 83702</Text>
				</ActionItem>
				<ActionItem
					icon="calendar"
					actionIcon="editpencil"
					actionIconAlignment="flex-start"
					onPress={press}
				>
					<Text>Today, 10:00 AM to 11:30 AM</Text>
					<Text level="textSupporting" variation="subdued">
						Arriving between 9:30 AM and 10:30 AM
					</Text>
				</ActionItem>
				<ActionItem icon="person" title="Can't be pressed">
					<Text>Dana Whitlock</Text>
				</ActionItem>
			</ActionItemGroup>
		</Sample>
	</GalleryPage>
);

export default { title: "ActionItem", Page: ActionItems };
