import { useState } from "react";
import { GalleryPage, Sample } from "../galleryParts";
import { Chip } from "./Chip";

function Chips() {
	const [activeLabel, setActiveLabel] = useState("All");
	return (
		<GalleryPage>
			<Sample title="Press to choose" row>
				{["All", "Requests", "Quotes", "Jobs"].map((label) => (
					<Chip
						key={label}
						label={label}
						isActive={label === activeLabel}
						onPress={() => setActiveLabel(label)}
					/>
				))}
			</Sample>
			<Sample title="Icon and accent" row>
				<Chip label="Quote" icon="quote" accent="quote" onPress={() => undefined} />
				<Chip label="Job" icon="job" accent="job" isActive onPress={() => undefined} />
				<Chip label="Request" icon="request" accent="request" isActive onPress={() => undefined} />
			</Sample>
			<Sample title="Surface" row>
				<Chip label="2 hours" inactiveBackgroundColor="surface" onPress={() => undefined} />
				<Chip label="Disabled" inactiveBackgroundColor="surface" />
			</Sample>
			<Sample title="Dismissible" row>
				<Chip label="Maya Torres" isDismissible onPress={() => undefined} />
				<Chip
					label="Luis Ortega"
					isDismissible
					isActive
					inactiveBackgroundColor="surface"
					onPress={() => undefined}
				/>
			</Sample>
		</GalleryPage>
	);
}

export default { title: "Chip", Page: Chips };
