import { GalleryPage, Sample } from "../galleryParts";
import { Banner } from "./Banner";

const action = { label: "Check again", onPress: () => undefined };

const Banners = () => (
	<GalleryPage>
		<Sample title="error, flowing" flush>
			<Banner type="error" text="Could not save changes" />
		</Sample>
		<Sample title="error, stacked" flush>
			<Banner
				type="error"
				text="This client can't be saved yet"
				details={["Last name is missing", "The email address is not complete"]}
				action={action}
			/>
		</Sample>
		<Sample title="warning, flowing with an action" flush>
			<Banner
				type="warning"
				text="The payment terminal has not answered for two minutes"
				action={action}
			/>
		</Sample>
		<Sample title="notice, from its child" flush>
			<Banner type="notice">Times are shown in Mountain Time</Banner>
		</Sample>
		<Sample title="success, with another icon" flush>
			<Banner type="success" icon="lock" text="Your account is protected" />
		</Sample>
	</GalleryPage>
);

export default { title: "Banner", Page: Banners };
