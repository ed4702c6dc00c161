import { useState } from "react";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { Option } from "./Option";
import { Select } from "./Select";

const terms = [
	<Option key="0" value="0">
		Upon receipt
	</Option>,
	<Option key="30" value="30">
		Net 30
	</Option>,
	<Option key="custom" value="custom">
		Custom
	</Option>,
];

function Page() {
	const [picked, setPicked] = useState<string>();
	return (
		<GalleryPage>
			<Sample title="With a value">
				<Select label="Payment due" defaultValue="30" onChange={setPicked}>
					{terms}
				</Select>
				<Text level="textSupporting">{`onChange: ${JSON.stringify(picked) ?? "–"}`}</Text>
			</Sample>
			<Sample title="With a placeholder, which can be chosen again">
				<Select label="Payment due" placeholder="No terms" assistiveText="Shown on the invoice">
					{terms}
				</Select>
			</Sample>
			<Sample title="With neither, and without a label">
				<Select accessibilityLabel="Payment due">{terms}</Select>
			</Sample>
			<Sample title="Invalid, disabled">
				<Select label="Payment due" invalid>
					{terms}
				</Select>
				<Select label="Payment due" value="30" disabled>
					{terms}
				</Select>
			</Sample>
		</GalleryPage>
	);
}

export default { title: "Select", Page };
