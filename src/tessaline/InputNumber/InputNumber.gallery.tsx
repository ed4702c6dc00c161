import { useState } from "react";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { InputNumber } from "./InputNumber";

function Page() {
	const [storedValue, setStoredValue] = useState<unknown>();
	const [hours, setHours] = useState<number | string | undefined>(1.5);
	return (
		<GalleryPage>
			<Sample title="Type 1.50, -3 or 2e3">
				<InputNumber placeholder="Quantity" onChange={setStoredValue} />
				<Text level="textSupporting">{`onChange: ${JSON.stringify(storedValue) ?? "–"}`}</Text>
			</Sample>
			<Sample title="Its screen holds the number">
				<InputNumber
					placeholder="Hours"
					value={hours}
					onChange={setHours}
					suffix={{ label: "h" }}
				/>
				<Text level="textSupporting">{`value: ${JSON.stringify(hours)}`}</Text>
			</Sample>
			<Sample title="With a prefix, invalid, disabled">
				<InputNumber placeholder="Invoice number" defaultValue={1042} prefix={{ label: "#" }} />
				<InputNumber placeholder="Quantity" value="1.2.3" invalid="Enter a number" />
				<InputNumber placeholder="Quantity" value={0} disabled />
			</Sample>
		</GalleryPage>
	);
}

export default { title: "InputNumber", Page };
