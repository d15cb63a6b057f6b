import { useSyncExternalStore } from 'react';
import { Device } from '../panel/Device.tsx';
import { galleryStyles } from './galleryStyles.ts';
import { sections } from './pages.ts';
import { DEVICES, galleryAddressOf, KEYBOARDS, LANGUAGES, LOOKS, pageAddressOf, type View, viewOf } from './view.ts';

const subscribe = (changed: () => void) => {
  window.addEventListener('hashchange', changed);
  return () => window.removeEventListener('hashchange', changed);
};

const showWhenCurrent = (link: HTMLAnchorElement | null) => {
  if (link?.ariaCurrent === 'page') link.scrollIntoView({ block: 'nearest', inline: 'center' });
};

const inWords = (name: string) => name.replaceAll('-', ' ');

type SwitchProps = { name: keyof View; choices: Readonly<Record<string, string>>; view: View };

const Switch = ({ name, choices, view }: SwitchProps) => (
  <select
    aria-label={name}
    value={view[name]}
    onChange={(event) => location.assign(galleryAddressOf({ ...view, [name]: event.target.value }))}
  >
    {Object.entries(choices).map(([value, label]) => (
      <option key={value} value={value}>
        {label}
      </option>
    ))}
  </select>
);

/** The design system's pages, each on a device of its own. */
export const Gallery = () => {
  const view = viewOf(useSyncExternalStore(subscribe, () => location.hash).slice(1));
  const address = pageAddressOf(view);
  return (
    <main className="gallery">
      <style>{galleryStyles}</style>
      <nav>
        <a href="/">The bank’s app</a>
        <Switch name="theme" choices={LOOKS} view={view} />
        <Switch name="language" choices={LANGUAGES} view={view} />
        <Switch name="device" choices={DEVICES} view={view} />
        <Switch name="keyboard" choices={KEYBOARDS} view={view} />
        {sections.map(([section, members]) => (
          <section key={section}>
            <h2>{inWords(section)}</h2>
            {members.map(({ name }) => (
              <a
                key={name}
                ref={showWhenCurrent}
                href={galleryAddressOf({ ...view, page: name })}
                aria-current={name === view.page ? 'page' : undefined}
              >
                {inWords(name)}
              </a>
            ))}
          </section>
        ))}
      </nav>
      <div className="table">
        <Device key={address} kind={view.device} src={address} />
      </div>
    </main>
  );
};
