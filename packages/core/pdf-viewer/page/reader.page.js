// Draws the document that the page holds, and tells the app where its reader is. Runs in a web view.
(() => {
  const { renderScale } = document.body.dataset;
  const LARGEST_CANVAS = 16_000_000; // pixels; a phone leaves a larger one empty
  const IDLE_AFTER = 100;
  const channel = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') };
  const post = (type, payload) => channel.postMessage(JSON.stringify({ type, payload }));
  const fail = (error) => post('ON_ERROR', String(error?.message ?? error));

  const scroller = document.scrollingElement;
  const canvases = [];
  /** Where the last page's texts and pictures end, once that is known. */
  let findEnd = () => Infinity;
  let range = 0;
  let width = 0;
  let scrollState = 'SCROLL_START';
  /** The reader's place, from 0 to 1: when sizes change, the browser moves the page before it tells so. */
  let place = 0;
  let idleTimer;
  let hasLoaded = false;
  let resting = { percentage: 0, position: 0 };

  const clamp = (value, max) => Math.min(Math.max(value, 0), max);
  const position = () => Math.round(clamp(scroller.scrollTop, range));
  /** A document that is seen whole has been read. Who is read to never comes to the last pixel. */
  const isRead = () => position() >= range - 1 || findEnd() <= scroller.clientHeight;
  const percentage = () => (isRead() ? 100 : Math.round((position() * 1000) / range) / 10);

  const currentPage = () => {
    const middle = scroller.clientHeight / 2;
    const tops = canvases.map((canvas) => canvas.getBoundingClientRect().top);
    const distances = tops.map((top) => Math.abs(top - middle));
    const nearest = distances.indexOf(Math.min(...distances));
    return tops[nearest] >= middle ? Math.max(nearest, 1) : nearest + 1;
  };

  const report = (from = resting, current = currentPage()) => ({
    pages: { current, total: canvases.length },
    scroll: {
      percentage: percentage(),
      position: String(position()),
      total: range,
      offset: { percentage: (percentage() - from.percentage).toFixed(1), position: String(position() - from.position) },
    },
  });

  const tellWhenIdle = () => {
    clearTimeout(idleTimer);
    idleTimer = setTimeout(() => {
      idleTimer = undefined;
      post('IDLE', report());
      resting = { percentage: percentage(), position: position() };
    }, IDLE_AFTER);
  };

  /** Keeps the reader's place when the page or the view has got another size. The end stays in view when a button comes below it. */
  const refit = () => {
    const next = Math.max(scroller.scrollHeight - scroller.clientHeight, 0);
    const hasTurned = width !== scroller.clientWidth;
    width = scroller.clientWidth;
    if (next === range) return false;
    range = next;
    scroller.scrollTop = Math.round(place * range);
    const hidden = findEnd() - scroller.clientHeight;
    if (resting.percentage === 100 && !hasTurned && hidden > 0) scroller.scrollTop = clamp(Math.ceil(scroller.scrollTop + hidden), range);
    return true;
  };

  const tellScrollState = () => {
    const next = position() === 0 ? 'SCROLL_START' : isRead() ? 'SCROLL_COMPLETE' : 'SCROLL_INCOMPLETE';
    if (next !== scrollState) post(next);
    scrollState = next;
    place = position() >= range - 1 ? 1 : position() / range;
  };

  const watchScrolling = () => {
    addEventListener('scroll', () => {
      if (refit()) return;
      if (idleTimer) post('SCROLLING', report());
      tellScrollState();
      tellWhenIdle();
    });
    addEventListener('resize', () => {
      refit();
      tellWhenIdle();
    });
  };

  window.reader = {
    scrollTo: (percent) => {
      scroller.scrollTop = percent > 1 ? Math.round((range * clamp(percent, 100)) / 100) : 0;
    },
    scrollBy: (pixels) => {
      scroller.scrollTop = clamp(scroller.scrollTop + pixels, range);
    },
    goToPage: (page) => {
      const canvas = document.getElementById(page);
      if (!canvas) {
        post('PAGE_NOT_FOUND');
        return;
      }
      const from = { percentage: percentage(), position: position() };
      scroller.scrollTop += canvas.getBoundingClientRect().top;
      const { pages, scroll } = report(from, page);
      post('PAGE_CHANGE', { pages, scroll: { ...scroll, percentage: scroll.percentage.toFixed(1) } });
    },
    zoom: (factor) => Object.assign(document.body.style, { transform: `scale(${factor})`, transformOrigin: '0 0' }),
    setViewport: (content) => {
      document.querySelector('meta').content = content;
    },
  };

  /** iPhones have these since iOS 17.4, and the library takes them for granted. */
  const supply = () => {
    Promise.withResolvers ??= () => {
      const made = {};
      made.promise = new Promise((resolve, reject) => Object.assign(made, { resolve, reject }));
      return made;
    };
    ArrayBuffer.prototype.transferToFixedLength ??= function transfer(length) {
      return this.slice(0, length);
    };
  };
  const addressOf = (script) => URL.createObjectURL(new Blob([`(${String(supply)})();`, script], { type: 'text/javascript' }));
  const textOf = (id) => document.getElementById(id).textContent;

  /** Resolves when the worker can take its first message, or without one where workers can't run. */
  const startWorker = (module) =>
    new Promise((resolve) => {
      const worker = new Worker(addressOf(`import('${module}').catch((error) => setTimeout(() => { throw error; }));`));
      worker.addEventListener('message', () => resolve(worker), { once: true });
      worker.addEventListener('error', () => resolve(undefined), { once: true });
    }).catch(() => undefined);

  const open = async () => {
    const workerModule = addressOf(textOf('worker'));
    const [{ getDocument, GlobalWorkerOptions, TextLayer }, worker] = await Promise.all([
      import(addressOf(textOf('library'))),
      startWorker(workerModule),
    ]);
    if (worker) GlobalWorkerOptions.workerPort = worker;
    else await import(workerModule);
    const data = Uint8Array.from(atob(textOf('document')), (character) => character.charCodeAt(0));
    const pdf = await getDocument({ data, verbosity: 0 }).promise;
    const { info } = await pdf.getMetadata();
    if (info.Language) document.documentElement.lang = info.Language;
    const pages = await Promise.all(Array.from({ length: pdf.numPages }, (_, index) => pdf.getPage(index + 1)));
    return { pages, TextLayer };
  };

  const addCanvas = (page, index) => {
    const { width, height } = page.getViewport({ scale: 1 });
    const canvas = Object.assign(document.createElement('canvas'), { id: index + 1, width: 0, height: 0, ariaHidden: true });
    canvas.style.aspectRatio = `${width} / ${height}`;
    const sheet = document.querySelector('main').appendChild(document.createElement('div')).appendChild(document.createElement('div'));
    sheet.append(canvas);
    canvases.push(canvas);
    return canvas;
  };

  /** Lays the text over its pages, unseen, for who is read to. */
  const addTexts = async (pages, TextLayer) => {
    const fit = new ResizeObserver((entries) => {
      for (const { target, contentRect } of entries) {
        const { width } = pages[canvases.indexOf(target)].getViewport({ scale: 1 });
        target.parentElement.style.setProperty('--total-scale-factor', contentRect.width / width);
      }
    });
    const layers = pages.map((page, index) => {
      const container = canvases[index].parentElement.appendChild(document.createElement('div'));
      fit.observe(canvases[index]);
      return new TextLayer({ textContentSource: page.streamTextContent(), container, viewport: page.getViewport({ scale: 1 }) });
    });
    await Promise.all(layers.map((layer) => layer.render()));
    return layers.at(-1).textDivs.filter(({ textContent }) => textContent.trim());
  };

  /** For a last page that is drawn: its pictures are known then. */
  const learnEnd = (texts, { imageCoordinates }) => {
    // Documents may write their headers last.
    const [lastLine] = texts.sort((one, other) => other.getBoundingClientRect().top - one.getBoundingClientRect().top);
    if (!lastLine) return;
    const lowestPicture = Math.max(0, ...imageCoordinates.filter((_, index) => index % 2 === 1)); // x and y by turns, as shares of the page
    findEnd = () => {
      const { top, height } = canvases.at(-1).getBoundingClientRect();
      return Math.max(lastLine.getBoundingClientRect().bottom, top + lowestPicture * height);
    };
    tellWhenIdle();
  };

  const draw = (page, canvas) => {
    const { width, height } = page.getViewport({ scale: 1 });
    const viewport = page.getViewport({ scale: Math.min(renderScale, Math.sqrt(LARGEST_CANVAS / (width * height))) });
    Object.assign(canvas, { width: Math.floor(viewport.width), height: Math.floor(viewport.height) });
    return page.render({ canvas, viewport, recordImages: true });
  };

  /** Only pages near the view are drawn; the others would fill the phone's memory. */
  const drawNearPages = ({ pages, TextLayer }) => {
    const drawings = new Map();
    const sheets = pages.map(addCanvas);
    const texts = addTexts(pages, TextLayer);
    texts.catch(() => undefined); // what has no text can still be seen
    const show = async (canvas) => {
      const drawing = draw(pages[canvases.indexOf(canvas)], canvas);
      drawings.set(canvas, drawing);
      try {
        await drawing.promise;
      } catch (error) {
        if (error.name !== 'RenderingCancelledException') fail(error);
        return;
      }
      if (canvas === canvases.at(-1)) texts.then((found) => learnEnd(found, pages.at(-1))).catch(() => undefined);
      if (hasLoaded) return;
      hasLoaded = true;
      refit();
      post('ON_LOAD', {
        pages: { current: 1, total: pages.length },
        scroll: { percentage: 0, position: String(position()), total: range },
      });
      watchScrolling();
      tellWhenIdle();
    };
    const hide = (canvas) => {
      drawings.get(canvas)?.cancel();
      drawings.delete(canvas);
      Object.assign(canvas, { width: 0, height: 0 });
    };
    const observer = new IntersectionObserver(
      (entries) => {
        for (const { isIntersecting, target } of entries) {
          if (!isIntersecting) hide(target);
          else if (!drawings.has(target)) void show(target);
        }
      },
      { root: document, rootMargin: '100% 0px' },
    );
    for (const canvas of sheets) observer.observe(canvas);
  };

  open().then(drawNearPages).catch(fail);
})();
