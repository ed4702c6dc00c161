import { useState } from "react";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { Option } from "./Option";
import { Select } from "./Select";

const paymentTerms = [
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
	const [selectedValue, setSelectedValue] = useState<string>();
	return (
		<GalleryPage>
			<Sample title="With a value">
				<Select label="Payment due" defaultValue="30" onChange={setSelectedValue}>
					{paymentTerms}
				</Select>
				<Text level="textSupporting">{`onChange: ${JSON.stringify(selectedValue) ?? "–"}`}</Text>
			</Sample>
			<Sample title="With a placeholder, which can be chosen again">
				<Select label="Payment due" placeholder="No terms" assistiveText="Shown on the invoice">
					{paymentTerms}
				</Select>
			</Sample>
			<Sample title="With neither, and without a label">
				<Select accessibilityLabel="Payment due">{paymentTerms}</Select>
			</Sample>
			<Sample title="Invalid, disabled">
				<Select label="Payment due" invalid>
					{paymentTerms}
				</Select>
				<Select label="Payment due" value="30" disabled>
					{paymentTerms}
				</Select>
			</Sample>
		</GalleryPage>
	);
}

export default { title: "Select", Page };
