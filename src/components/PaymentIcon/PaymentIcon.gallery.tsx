import { GalleryPage, Sample } from "@/tessaline/galleryParts";
import { PaymentIcon } from "./PaymentIcon";

const brands = [
	"American Express",
	"Diners Club",
	"Discover",
	"JCB",
	"MasterCard",
	"UnionPay",
	"Visa",
	"Visa Debit",
	"Bank",
	"Apple Pay",
	"Google Pay",
	"any other",
];

const PaymentIcons = () => (
	<GalleryPage>
		{brands.map((brand) => (
			<Sample key={brand} title={brand} row>
				<PaymentIcon brand={brand} />
			</Sample>
		))}
	</GalleryPage>
);

export default { title: "PaymentIcon", Page: PaymentIcons };
