import { Form } from "@/tessaline";
import { mapUSAStatesToChangeAddressFormUSAStates } from "./mapStates";
import { ShippingAddress } from "./ShippingAddress";

const province = mapUSAStatesToChangeAddressFormUSAStates("ID");

const Shipping = () => (
	<Form
		initialValues={{ money: { shipping: { street1: "1425 Harrison Boulevard", province } } }}
		onSubmit={async () => undefined}
		onSubmitSuccess={() => undefined}
	>
		<ShippingAddress primaryLabel="Shipping address" />
	</Form>
);

export default { title: "Shipping address", Page: Shipping };
