import { useState } from "react";
import { Checkbox } from "../Checkbox";
import { GalleryPage, Sample } from "../galleryParts";
import { Switch } from "./Switch";

function Choices() {
	const [isChecked, setIsChecked] = useState(false);
	return (
		<GalleryPage>
			<Sample title="Switch">
				<Switch label="Receives text messages" defaultValue />
				<Switch
					label="Ask for a review"
					description="The day after the job is closed, once a client"
				/>
				<Switch label="Location timers" disabled />
				<Switch label="Location timers" defaultValue disabled />
			</Sample>
			<Sample title="Checkbox">
				<Checkbox label="Send me tips by text message" defaultChecked />
				<Checkbox label="Send me tips by text message" />
				<Checkbox label="Remove the visits too" disabled />
				<Checkbox label="Remove the visits too" disabled defaultChecked />
				<Checkbox
					label="Held by its owner, in more words than fit on a single line of this screen"
					checked={isChecked}
					onChange={setIsChecked}
				/>
			</Sample>
		</GalleryPage>
	);
}

export default { title: "Switch and checkbox", Page: Choices };
