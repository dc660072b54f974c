namespace Quendrix.Engine.Text;

/// <summary>
/// What dictionaries take apart: words from other languages, which they don't know, and such that are made of others. A line that ended
/// inside of one would read as something else.
/// </summary>
internal static class ThaiWords
{
    private static readonly string[] Whole =
    [
        "วิกเก็ต", "คีปเปอร์", "สตัมป์", "โอเวอร์", "อินนิงส์", "ซิกซ์", "เอาต์", "โนบอล", "พาวเวอร์เพลย์", "ออลราวเดอร์", "แชมเปียนส์", "สเตเดียม",
        "สปอนเซอร์", "เอเจนซี", "โทเคน", "แฟนคลับ", "คริกเก็ต", "สติกเกอร์", "เพลย์ออฟ", "ซูเปอร์สตาร์", "สปา", "พอยต์",
        "ที่นี่", "ที่นั่น", "ที่นั่ง", "วันนี้", "ตอนนี้", "จากนั้น", "พวกเขา", "ทุกคน", "สักครู่", "ถัดไป", "สุดสัปดาห์",
        "คู่แข่ง", "ตัวจริง", "ลูกศิษย์", "พี่เลี้ยง", "มือใหม่", "ชนะเลิศ", "ตกชั้น",
        "กำลังใจ", "พักฟื้น", "บาดเจ็บ", "ฝึกซ้อม", "ชื่อเสียง", "ค่าจ้าง", "ของขวัญ", "ข้อเสนอ", "ร้านค้า", "ตู้โชว์", "รายชื่อ", "ภาพรวม", "ก่อตั้ง",
        "คัดลอก", "ผิดพลาด", "ปานกลาง", "เข้าร่วม", "มากขึ้น", "น้อยลง", "พละกำลัง", "ลูกเล่น", "รับลูก",
    ];

    /// <summary>They make the word behind them a person or a thing.</summary>
    private static readonly string[] Beginnings = ["ผู้", "ความ", "การ"];

    /// <summary>Takes back all breaks that lie inside of such a word.</summary>
    public static void Join(string text, bool[] breaks)
    {
        if (!text.Any(static letter => letter is >= '\u0E00' and <= '\u0E7F')) return;
        foreach (var word in Whole)
            foreach (var place in Find(word, text)) breaks.AsSpan(place + 1, word.Length - 1).Clear();
        foreach (var beginning in Beginnings)
            foreach (var place in Find(beginning, text)) breaks.AsSpan(place + 1, beginning.Length).Clear();
    }

    private static IEnumerable<int> Find(string word, string text)
    {
        for (var i = text.IndexOf(word, StringComparison.Ordinal); i >= 0; i = text.IndexOf(word, i + word.Length, StringComparison.Ordinal)) yield return i;
    }
}
