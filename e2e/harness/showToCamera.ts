import type { Page } from '@playwright/test';
import { encode } from 'uqr';

/** Gives the page a camera that looks at a QR code of this text. */
export const showToCamera = async (page: Page, text: string): Promise<void> => {
  await page.context().grantPermissions(['camera']);
  await page.addInitScript(
    (squares) => {
      const SQUARE = 8;
      navigator.mediaDevices.getUserMedia = () => {
        const side = squares.length * SQUARE;
        const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side });
        const pen = canvas.getContext('2d');
        // The stream has new frames only while the picture is drawn again and again.
        setInterval(() => {
          squares.forEach((row, y) =>
            row.forEach((isDark, x) => {
              if (pen) pen.fillStyle = isDark ? 'black' : 'white';
              pen?.fillRect(x * SQUARE, y * SQUARE, SQUARE, SQUARE);
            }),
          );
        }, 100);
        return Promise.resolve(canvas.captureStream());
      };
    },
    encode(text, { border: 4 }).data,
  );
};
