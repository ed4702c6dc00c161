const processColor = require("react-native-web/dist/exports/processColor").default;

/** The part of the "color" package that the navigation library calls, in browsers only. */
class Color {
	/** Red, green and blue up to 255, then the opacity up to 1. */
	constructor(parts) {
		this.parts = parts;
	}
	alpha(opacity) {
		const [red, green, blue, current] = this.parts;
		return opacity === undefined ? current : new Color([red, green, blue, opacity]);
	}
	fade(share) {
		return this.alpha(this.alpha() * (1 - share));
	}
	/** Takes that share of its lightness away. */
	darken(share) {
		const [red, green, blue, opacity] = this.parts;
		return new Color([...[red, green, blue].map((part) => part * (1 - share)), opacity]);
	}
	mix(other, weight = 0.5) {
		return new Color(
			this.parts.map((part, index) => part * (1 - weight) + other.parts[index] * weight),
		);
	}
	isDark() {
		const [red, green, blue] = this.parts;
		return (red * 2126 + green * 7152 + blue * 722) / 10_000 < 128;
	}
	isLight() {
		return !this.isDark();
	}
	rgb() {
		return this;
	}
	hex() {
		return this.alpha(1).string();
	}
	string() {
		const [red, green, blue, opacity] = this.parts;
		return `rgba(${[red, green, blue].map(Math.round).join(", ")}, ${opacity})`;
	}
}

module.exports = (text) => {
	const number = processColor(text) ?? 0;
	const [opacity, ...parts] = [24, 16, 8, 0].map((bits) => (number >>> bits) & 255);
	return new Color([...parts, opacity / 255]);
};
