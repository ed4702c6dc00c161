import { GalleryPage, Sample } from "../galleryParts";
import { EmptyState } from "./EmptyState";

const onPress = () => undefined;

const EmptyStates = () => (
	<GalleryPage>
		<Sample title="With both actions" flush>
			<EmptyState
				icon="calendar"
				title="No visits this week"
				description="Visits you schedule show up here."
				primaryAction={{ label: "Schedule a visit", onPress }}
				secondaryAction={{ label: "Go back", onPress }}
			/>
		</Sample>
		<Sample title="One full-width action" flush>
			<EmptyState
				icon="offline"
				description="Connect to the internet to see the activity of your team."
				primaryAction={{ label: "Try again", onPress, fullWidth: true, type: "secondary" }}
			/>
		</Sample>
		<Sample title="Icon only" flush>
			<EmptyState icon="search" />
		</Sample>
	</GalleryPage>
);

export default { title: "EmptyState", Page: EmptyStates };
