/*
 * Shows ActionStatus in the component gallery, once with two buttons after a success and once with
 * a single button after an error.
 */
import { GalleryPage, Sample } from "@/tessaline/galleryParts";
import { ActionStatus } from "./ActionStatus";

/**
 * The empty handlers are needed: ActionStatus leaves out a button that has a label but no handler.
 */
const Statuses = () => (
	<GalleryPage>
		<Sample title="Success">
			<ActionStatus
				status="success"
				heading="$123.00 payment collected"
				subHeading="Receipt sent to harriet.bloom@example.com"
				secondaryActionButtonLabel="View Receipt"
				onPressSecondaryAction={() => {}}
				primaryActionButtonLabel="Done"
				onPressPrimaryAction={() => {}}
			/>
		</Sample>
		<Sample title="Error">
			<ActionStatus
				status="error"
				heading="Something went wrong"
				subHeading="Your card was declined."
				primaryActionButtonLabel="Try Again"
				onPressPrimaryAction={() => {}}
			/>
		</Sample>
	</GalleryPage>
);

export default { title: "ActionStatus", Page: Statuses };
