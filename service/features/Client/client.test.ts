import { business } from "../../core/business";
import { idOf } from "../../core/records";

test.each(["Job", "Invoice"])("a lead becomes a client with the first %s", (type) => {
	const shop = business("leads");
	shop.reset();
	const clientId = idOf("Client", "Dylan Cardinal");
	const lead = shop.db.need("Client", clientId);
	shop.db.create("Quote", { clientId });
	expect(lead.isLead).toBe(true);
	shop.db.create(type, { clientId });
	expect(lead.isLead).toBe(false);
});
