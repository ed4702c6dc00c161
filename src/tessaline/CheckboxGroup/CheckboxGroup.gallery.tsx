import { useState } from "react";
import { Checkbox } from "../Checkbox";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { CheckboxGroup } from "./CheckboxGroup";
import type { CheckboxGroupValue } from "./types";

const checkboxes = [
	<Checkbox key="quotes" name="quotes" label="Quotes" defaultChecked />,
	<Checkbox key="jobs" name="jobs" label="Jobs" />,
	<Checkbox key="invoices" name="invoices" label="Invoices" />,
];

function Page() {
	const [value, setValue] = useState<CheckboxGroupValue>();
	return (
		<GalleryPage>
			<Sample title="One box for all">
				<CheckboxGroup label="Link to all related" onChange={setValue}>
					{checkboxes}
				</CheckboxGroup>
				<Text level="textSupporting">{`onChange: ${JSON.stringify(value) ?? "–"}`}</Text>
			</Sample>
			<Sample title="Without it">
				<CheckboxGroup>{checkboxes}</CheckboxGroup>
			</Sample>
		</GalleryPage>
	);
}

export default { title: "CheckboxGroup", Page };
