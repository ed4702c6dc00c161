/** Title, description, and the types of shops in the category. */
type Category = [title: string, description: string, ...shops: string[]];

const toKey = (name: string) =>
	name
		.toLowerCase()
		.replace(/[^a-z]+/g, " ")
		.trim()
		.replaceAll(" ", "_");

const categoriesOf = (categories: Category[]) =>
	categories.map(([title, description, ...shops]) => ({
		key: toKey(title),
		title,
		description,
		merchantCategories: shops.map((label) => ({ key: toKey(label), label })),
	}));

/** Every money account has these categories, unless a test writes others into its record. */
export const spendingCategories = {
	mostFrequent: categoriesOf([
		["Fuel", "Gas stations and pumps", "Service stations", "Automated fuel dispensers"],
		[
			"Landscaping supplies",
			"Plants, soil, mulch and seed",
			"Nurseries and lawn supply stores",
			"Florist supplies",
			"Agricultural cooperatives",
		],
		[
			"Hardware and tools",
			"What a job needs on short notice",
			"Hardware stores",
			"Lumber and building materials",
			"Equipment rental",
			"Paint and wallpaper stores",
		],
		["Vehicle repair", "Trucks and trailers", "Tire shops", "Car washes", "Auto parts"],
		["Meals", "Restaurants and takeaway", "Restaurants", "Fast food", "Caterers"],
	]),
	other: categoriesOf([
		["Office supplies", "Paper, printers and phones", "Stationery stores", "Computer stores"],
		["Clothing", "Uniforms and boots", "Shoe stores", "Work clothes and uniforms"],
		["Groceries", "Food and household goods", "Supermarkets", "Bakeries", "Convenience stores"],
		["Travel", "Hotels, flights and trains", "Airlines", "Hotels and motels", "Railways"],
		["Parking and tolls", "On the way to a job", "Parking lots", "Tolls and bridge fees"],
		["Permits and fees", "Payments to public offices", "Government services", "Court costs"],
		["Entertainment", "Cinemas, concerts and games", "Movie theaters", "Bowling alleys"],
		["Alcohol", "Bars and liquor stores", "Bars and taverns", "Package stores"],
		["Gambling", "Casinos, lotteries and bets", "Casinos", "Online gambling", "Lotteries"],
	]),
};
