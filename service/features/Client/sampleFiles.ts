/** Two videos of half a second: a square that moves across a lawn, and one across water. */
const videos = [
	"GkXfo59ChoEBQveBAULygQRC84EIQoKEd2VibUKHgQRChYECGFOAZwEAAAAAAAIZEU2bdLlNu4tTq4QVSalmU6yBbk27i1OrhBZUrmtTrIGTTbuLU6uEH0O2dVOsgdRNu4xTq4QcU7trU6yCAgfsrgAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAVSalmoCrXsYMPQkBEiYRDlcvHTYCGQ2hyb21lV0GGQ2hyb21lFlSua7yuuteBAXPFh7T7DkNvAH6DgQFV7oEBhoVWX1ZQOOCdsIFAuoFAU8CBAVWwkFWxgQFVuYECVbqBDVW7gQEfQ7Z1AQAAAAAAASfngQCg+KHHgQAAABAEAJ0BKkAAQAAKhwiFhYiZhIg4AgMiYw2RKQmpRuJh/I06qe5YhQdIAP6uCXeQfFh+0QbFR2RcuBbjQm5QMnimgAB1oaymqu6BAaWl8AIAnQEqQABAAAqHCIWFiJmEiDgCAAZwPEJgCrIg9zAA/uuuAKDdobyBAGMA0QIAKhHAABgAH8X/9AAQReboFKKvBOeJQP6uCXeQfFy869Yyb//oCzRqhJnXy/YP/9MVDirvAAB1oZmml+6BAaWS0QEAKhHAABgAGFgv9AAIjoAA+4EAoMmhqIEBKwDRAgAqEcAAGAAcyn/0ABEH7TIPdlXzMmeA/q4Jd5B8W53gd8B1oZmml+6BAaWS0QEAKhHAABgAGFgv9AAIjoAA+4FjHFO7a427i7OBALeG94EB8YHU",
	"GkXfo59ChoEBQveBAULygQRC84EIQoKEd2VibUKHgQRChYECGFOAZwEAAAAAAAIwEU2bdLlNu4tTq4QVSalmU6yBbk27i1OrhBZUrmtTrIGTTbuLU6uEH0O2dVOsgdRNu4xTq4QcU7trU6yCAh7srgAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAVSalmoCrXsYMPQkBEiYRDlj41TYCGQ2hyb21lV0GGQ2hyb21lFlSua7yuuteBAXPFh3x5jUbnRZKDgQFV7oEBhoVWX1ZQOOCdsIFAuoFAU8CBAVWwkFWxgQFVuYECVbqBDVW7gQEfQ7Z1AQAAAAAAAT7ngQCg+KHHgQAAAHAEAJ0BKkAAQAAKhwiFhYiZhIg4AgMjRQrgQRi3DjXIIkLcsNl0sGQ0PpHSAP6tlvsJEt33uUUga9hxQn5FAdV7lgB1oaymqu6BAaWl8AIAnQEqQABAAAqHCIWFiJmEiDgCAAZwPEJgCrIg9zAA/uuuAKDfob6BAGUA8QIAKhHAABgHkuF/iP9uAPrRi6/c9+G3b3T+rZp6gzmo4b5fx2f/0CV3MEpT+H+X7B//pialAsYgAHWhmaaX7oEBpZLRAQAqEcAAGAAYWC/0AAiOgAD7gQCg3qG9gQEsABEDACoRwAAYAB5Nf/QAJFq9KH95H/okS76v8P6tmnqDOaj4TOCcYf/6Ah/l4bM7KXV//0w4GbS9AHWhmaaX7oEBpZLRAQAqEcAAGAAYWC/0AAiOgAD7gWUcU7trjbuLs4EAt4b3gQHxgdQ=",
].map((text) => Buffer.from(text, "base64"));

/** A drawing of a house with a lawn, whose colours and shapes follow from the number. */
const drawPhoto = (
	number: number,
) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300">
<rect width="400" height="300" fill="hsl(${200 + (number % 5) * 4} 60% 84%)"/>
<path d="M0 170h400v130H0z" fill="hsl(${110 + (number % 9) * 5} 38% ${42 + (number % 4) * 4}%)"/>
<path d="M${(number % 3) * 30} 300l60-130h40l-40 130zm120 0l20-130h40v130zm120 0l-20-130h40l40 130z" fill="#fff" opacity=".18"/>
<path d="M${60 + (number % 6) * 34} 170v-60l50-36 50 36v60z" fill="hsl(${(number * 47) % 360} 42% 62%)"/>
<text x="20" y="285" font-family="sans-serif" font-size="28" fill="#fff">${number}</text>
</svg>`;

const SITE_PLAN = `%PDF-1.1
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]>>endobj
trailer<</Root 1 0 R>>
%%EOF`;

interface SampleFile {
	fileName: string;
	contentType: string;
	bytes: Buffer;
}

/** The file with this number in a client's library: mostly photos, now and then a plan or a video. */
export function sampleFile(number: number): SampleFile {
	if (number % 25 === 9)
		return {
			fileName: `Site plan ${number}.pdf`,
			contentType: "application/pdf",
			bytes: Buffer.from(SITE_PLAN),
		};
	// Phones give all videos the same name.
	if (number % 25 === 3 || number % 25 === 4)
		return {
			fileName: "video.webm",
			contentType: "video/webm",
			bytes: videos[number % 2] as Buffer,
		};
	return {
		fileName: `IMG_${1000 + number}.svg`,
		contentType: "image/svg+xml",
		bytes: Buffer.from(drawPhoto(number)),
	};
}
