import { useState } from "react";
import { useTessalineContext } from "../context";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { InputCurrency } from "./InputCurrency";
import type { InputCurrencyProps } from "./types";

function Stored({ defaultValue, ...props }: InputCurrencyProps) {
	const [stored, setStored] = useState<string>();
	return (
		<>
			<InputCurrency {...props} defaultValue={defaultValue} onChange={setStored} />
			<Text level="textSupporting">
				{`onChange: ${stored === undefined ? "–" : JSON.stringify(stored)}`}
			</Text>
		</>
	);
}

function Page() {
	const { floatSeparators } = useTessalineContext();
	return (
		<GalleryPage>
			<Sample title={`Type an amount; the decimal sign here is "${floatSeparators.decimal}"`}>
				<Stored placeholder="Unit price" maxDecimalPlaces={2} />
			</Sample>
			<Sample title="0, 1234.5 and 123456.78 from the service">
				<Stored placeholder="Discount" defaultValue={0} />
				<Stored placeholder="Deposit" defaultValue={1234.5} />
				<Stored placeholder="Total" defaultValue={123456.78} />
			</Sample>
			<Sample title="Not a number, disabled, without symbol">
				<InputCurrency placeholder="Amount" value="12a" invalid="Enter a number" />
				<InputCurrency placeholder="Amount" value={80} disabled />
				<InputCurrency placeholder="Amount" defaultValue={80} showCurrencySymbol={false} />
			</Sample>
		</GalleryPage>
	);
}

export default { title: "InputCurrency", Page };
